using System.Reflection;

namespace Engine2D;

/// <summary>
/// Authored calls to run at an event: public methods of components or assets, each with one constant argument or none; further
/// optional parameters keep their defaults. Content writes { "target": "#Door", "call": "Open", "with": 2 }; "Door.Open"
/// distinguishes components with the same method.
/// </summary>
public sealed class EventCalls
{
    private readonly Call[] _calls;

    public EventCalls() => _calls = [];

    private EventCalls(Call[] calls) => _calls = calls;

    /// <summary>Runs all calls in order. An exception in one is logged and doesn't stop the others.</summary>
    public void Invoke()
    {
        foreach (var (target, method, arguments) in _calls)
        {
            if (target is Component { IsDestroyed: true } or SceneObject { IsDestroyed: true })
                continue;

            try
            {
                method.Invoke(target, BindingFlags.DoNotWrapExceptions, null, arguments, null);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"{method.DeclaringType!.Name}.{method.Name}");
            }
        }
    }

    internal static EventCalls Read(ContentNode value, ObjectScope? scope) =>
        new([.. value.AsList().Select(call => ReadCall(call, scope))]);

    private static Call ReadCall(ContentNode node, ObjectScope? scope)
    {
        foreach (var unknown in node.AsObject().Where(value => value.Key is not ("target" or "call" or "with")))
            throw unknown.Error($"A call has no \"{unknown.Key}\"{Spelling.Suggest(unknown.Key, ["target", "call", "with"])}");

        var (target, call, with) = (node["target"], node["call"], node["with"]);
        if (target == null || call == null)
            throw node.Error("A call needs a \"target\" and the name of a method to \"call\".");

        var name = call.AsText();
        var candidates = Targets(target, scope).SelectMany(Methods).ToArray();
        var fitting = candidates
            .Where(candidate => (name == candidate.Name || name == $"{candidate.Target.GetType().Name}.{candidate.Name}")
                && Takes(candidate.Method, with == null ? 0 : 1))
            .ToArray();
        if (fitting.Length == 0)
            throw call.Error($"\"{target.Text}\" has no method \"{name}\" {(with == null ? "without an argument" : "with one argument")}"
                + Spelling.Suggest(name, candidates.Select(candidate => candidate.Name)));
        if (fitting.Length > 1)
            throw call.Error($"\"{name}\" may be {string.Join(" or ", fitting.Select(f => $"\"{f.Target.GetType().Name}.{f.Name}\""))}.");

        var method = fitting[0].Method;
        var arguments = Array.ConvertAll(method.GetParameters(), static parameter => parameter.DefaultValue);
        if (with != null)
            arguments[0] = ContentValues.Read(method.GetParameters()[0].ParameterType, with, scope);
        return new Call(fitting[0].Target, method, arguments);
    }

    private static bool Takes(MethodInfo method, int given)
    {
        var parameters = method.GetParameters();
        return given <= parameters.Length && parameters.Skip(given).All(parameter => parameter.HasDefaultValue);
    }

    private static IEnumerable<object> Targets(ContentNode target, ObjectScope? scope)
    {
        if (scope == null || !target.AsText().StartsWith('#'))
            return [Assets.Refer(typeof(DataAsset), target)];

        var found = scope.Find(target);
        return [found, .. found.Components];
    }

    /// <summary>Setting a property counts as a method with its name.</summary>
    private static IEnumerable<Candidate> Methods(object target) =>
        from method in target.GetType().GetMethods(BindingFlags.Instance | BindingFlags.Public)
        where !method.IsGenericMethod && (!method.IsSpecialName || method.Name.StartsWith("set_", StringComparison.Ordinal))
        select new Candidate(target, method.IsSpecialName ? method.Name[4..] : method.Name, method);

    // Classes, because queries over tuples have to be compiled while the game starts.
    private sealed record Candidate(object Target, string Name, MethodInfo Method);

    private sealed record Call(object Target, MethodInfo Method, object?[] Arguments);
}
