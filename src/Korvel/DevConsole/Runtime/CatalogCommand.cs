namespace DevConsole;

/// <summary>A command that acts on one item given by its key, or on all items of its kind.</summary>
public abstract class CatalogCommand<T> : ConsoleCommand where T : class
{
    protected const string ListArg = "-list";
    protected const string AllArg = "all";

    /// <summary>The items that "all" selects; null if the command doesn't support "all".</summary>
    protected virtual IEnumerable<T>? All => null;

    /// <summary>What "-list" prints: the plural name of the items, and their keys.</summary>
    protected abstract (string Kind, IEnumerable<string> Keys) Listing { get; }

    /// <summary>A word that may stand before the key and changes what happens to the item; null if the command has none.</summary>
    protected virtual string? Verb => null;

    public sealed override int Process(string[] args)
    {
        if (args.ElementAtOrDefault(HasVerb(args) ? 1 : 0) is not { } key)
            return ErrorCodes.MissingArgument;
        if (key == ListArg)
            return WriteList(Listing.Kind, Listing.Keys);
        if (!Accepts(args))
            return ErrorCodes.WrongArgument;
        if (!IsPossible(args))
            return ErrorCodes.Error;

        if (key == AllArg && All is { } all)
        {
            foreach (var element in all)
                Apply(element, args);
            return ErrorCodes.OK;
        }

        if (Find(key) is not { } found)
            return ErrorCodes.WrongArgument;

        Apply(found, args);
        return ErrorCodes.OK;
    }

    protected bool HasVerb(string[] args) => Verb != null && args is [var first, ..] && first == Verb;

    /// <summary>False if the game can't do this now, for example because the scene lacks what the command needs.</summary>
    protected virtual bool IsPossible(string[] args) => true;

    /// <summary>Whether the arguments fit together.</summary>
    protected virtual bool Accepts(string[] args) => true;

    protected abstract T? Find(string key);

    protected abstract void Apply(T element, string[] args);
}
