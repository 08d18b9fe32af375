namespace Analytics;

/// <summary>Marks an object that only builds with analytics need. All builds have them, so it does nothing.</summary>
public sealed class FirebaseOnlyObject : Component;
