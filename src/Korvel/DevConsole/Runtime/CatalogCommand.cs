namespace DevConsole;

/// <summary>A command that does something to one thing of the game, which is named by its key, or to all of its kind.</summary>
public abstract class CatalogCommand<T> : ConsoleCommand where T : class
{
    protected const string ListArg = "-list";
    protected const string AllArg = "all";

    /// <summary>What "all" stands for; nothing when the command knows no such word.</summary>
    protected virtual IEnumerable<T>? All => null;

    /// <summary>What "-list" writes: the name of the things in the plural, and their keys.</summary>
    protected abstract (string Kind, IEnumerable<string> Keys) Listing { get; }

    /// <summary>False where the open scene lacks what the command needs.</summary>
    protected virtual bool IsPossible => true;

    public sealed override int Process(string[] args)
    {
        if (args is not [var key, ..])
            return ErrorCodes.MissingArgument;
        if (key == ListArg)
            return WriteList(Listing.Kind, Listing.Keys);
        if (!IsPossible)
            return ErrorCodes.Error;
        if (!Accepts(args))
            return ErrorCodes.WrongArgument;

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

    /// <summary>Whether what follows the key makes sense.</summary>
    protected virtual bool Accepts(string[] args) => true;

    protected abstract T? Find(string key);

    protected abstract void Apply(T element, string[] args);
}
