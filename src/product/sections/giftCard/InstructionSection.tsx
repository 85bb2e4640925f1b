export function InstructionSection() {
  return null;
}
