/*
 * Counts a null queue as empty, and tells the compiler that false means non-null.
 */
using System.Diagnostics.CodeAnalysis;

namespace Tools;

public static class QueueExtensions
{
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this Queue<T>? queue) => queue is not { Count: > 0 };
}
