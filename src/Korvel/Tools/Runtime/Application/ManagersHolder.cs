namespace Tools;

/// <summary>The object that carries the managers which live for the whole run.</summary>
public sealed class ManagersHolder : Singleton<ManagersHolder>;
