/*
 * Console command that looks up an input type by name in the configured array and makes it the
 * current input through the shared reactive variable.
 */
using DevConsole;
using InputSystemTools;

namespace InputTools;

public sealed class InputTypeSelectionCommand : CatalogCommand<InputType>
{
    [Authored] private InputTypeArrayHolder _allInputTypes = null!;
    [Authored] private ReactiveInputTypeVariable _currentInput = null!;

    public override string Help => $"Select the input with the corresponding name.\nEx: {CommandWord} name.\n";

    protected override (string Kind, IEnumerable<string> Keys) Listing => ("inputs", _allInputTypes.Value.Select(static type => type.Name));

    /// <summary>
    /// The name must match exactly, including case; an unknown name gives null.
    /// </summary>
    protected override InputType? Find(string key) => Array.Find(_allInputTypes.Value, type => type.Name == key);

    protected override void Apply(InputType element, string[] args) => _currentInput.SetValue(element);
}
