namespace Engine2D;

/// <summary>A set of layers; content writes it as a list of layer names.</summary>
public readonly record struct LayerMask(uint Bits)
{
    public static readonly LayerMask Everything = new(uint.MaxValue);

    public bool Contains(int layer) => (Bits & (1u << layer)) != 0;
}
