/// <summary>Actions that wait for their turn, each with a condition to be met then.</summary>
public class FunctionExecutor
{
    public record Instruction(Func<bool> IsPass, Action Command);

    readonly Queue<Instruction> m_Instructions = [];

    public void AddInstruction(Instruction instruction) => m_Instructions.Enqueue(instruction);

    public bool TryGetInstruction(out Instruction instruction) => m_Instructions.TryDequeue(out instruction);
}
