/*
 * Holds the carrier key as a reactive value and converts it to and from its serializable form.
 * SetCarrier and Clear save at once, whereas Load and ClearContent only replace the value in
 * memory.
 */
using SaveSystem;

namespace Carriers;

/// <summary>The key of the carrier that the player rides; empty on foot.</summary>
public sealed class PassengerCarrierSavedDataHolder : JsonBasedSaveData<SerializablePassengerCarrierSavedData>
{
    private readonly ReactiveValue<string?> _carrierKey = new();

    public string? CarrierKey => _carrierKey.Value;

    public ReadOnlyReactiveValue<string?> CarrierKeyProperty => _carrierKey;

    public void SetCarrier(string carrier)
    {
        _carrierKey.Value = carrier;
        Save();
    }

    public void Clear() => SetCarrier("");

    /// <summary>
    /// Sets the value directly, because going through SetCarrier would save the emptied state.
    /// </summary>
    protected override void ClearContent() => _carrierKey.Value = null;

    protected override void Load(SerializablePassengerCarrierSavedData data) => _carrierKey.Value = data.C;

    protected override SerializablePassengerCarrierSavedData ToSerializableData() => new() { C = CarrierKey };
}

public sealed class SerializablePassengerCarrierSavedData
{
    public string? C;
}
