using Tools;

namespace Zephrin;

/// <summary>The kunai on the field, the oldest first.</summary>
public sealed class KunaiCollectionReactiveDataHolder : ReactiveCollectionVariable<KunaiHandler>;
