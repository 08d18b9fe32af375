namespace RPG2D;

/// <summary>A category of NPCs that share reactions, for example to unwanted gifts.</summary>
public sealed class NPCType : DataAsset;
