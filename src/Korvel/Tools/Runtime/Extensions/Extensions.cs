/*
 * Tests and casts in one call; null or another type gives false.
 */
using System.Diagnostics.CodeAnalysis;

namespace Tools;

public static partial class Extensions
{
    public static bool TryCast<T>(this object? obj, [MaybeNullWhen(false)] out T result)
    {
        result = obj is T cast ? cast : default;
        return obj is T;
    }
}
