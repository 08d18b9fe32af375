using System.Text.Json;

namespace Engine2D;

/// <summary>The actions of a game in named maps: one for walking through the world, one for menus. What the player rebinds is kept per asset.</summary>
public sealed class InputActionAsset : DataAsset
{
    [Authored] private Dictionary<string, InputAction[]> _maps = [];

    public IReadOnlyDictionary<string, InputAction[]> Maps => _maps;

    public IEnumerable<InputAction> Actions => _maps.Values.SelectMany(actions => actions);

    public void Enable()
    {
        foreach (var action in Actions)
            action.Enable();
    }

    public void Disable()
    {
        foreach (var action in Actions)
            action.Disable();
    }

    /// <summary>The player's binding overrides as JSON; empty if there are none.</summary>
    public string SaveOverrides()
    {
        var overrides = (
            from action in Actions.Distinct()
            from binding in action.Bindings
            where binding.Override != null
            select new Override { Action = action.Id, Default = binding.DefaultPath, Path = binding.Override }).ToArray();
        return overrides.Length == 0 ? "" : Json.General.Write(overrides);
    }

    /// <summary>Replaces the overrides with those from <see cref="SaveOverrides"/>. Invalid text counts as empty.</summary>
    public void LoadOverrides(string json)
    {
        RemoveOverrides();
        foreach (var saved in Read(json))
            foreach (var action in Actions)
                foreach (var binding in action.Bindings)
                    if (action.Id == saved?.Action && binding.DefaultPath == saved.Default && ControlPath.Fault(saved.Path ?? "") == null)
                        binding.Override = saved.Path;
    }

    public void RemoveOverrides()
    {
        foreach (var action in Actions)
            action.RemoveOverrides();
    }

    private Override?[] Read(string json)
    {
        if (json.Length == 0)
            return [];

        try
        {
            return Json.General.Read<Override?[]>(json) ?? [];
        }
        catch (JsonException fault)
        {
            Log.Warning($"The controls chosen for {Id} can't be read: {fault.Message}");
            return [];
        }
    }

    private sealed class Override
    {
        public string? Action, Default, Path;
    }
}
