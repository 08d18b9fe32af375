using System.Diagnostics.CodeAnalysis;

namespace Tools;

public static class ListExtensions
{
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this IReadOnlyCollection<T>? collection) => collection is not { Count: > 0 };

    /// <summary>The count, or 0 for null.</summary>
    public static int SafeCount<T>(this IReadOnlyCollection<T>? collection) => collection?.Count ?? 0;

    public static int Total<T>(this IEnumerable<T> sequence) => sequence.Count();

    public static void ForEach<T>(this IEnumerable<T> sequence, Action<T> action)
    {
        foreach (var element in sequence)
            action(element);
    }

    /// <summary>The index of the first equal element, or -1.</summary>
    public static int GetFirstIndex<T>(this IEnumerable<T> sequence, T element)
    {
        var index = 0;
        foreach (var candidate in sequence)
        {
            if (EqualityComparer<T>.Default.Equals(candidate, element))
                return index;

            index++;
        }

        return -1;
    }

    /// <summary>The last element, or the default of its type when there is none.</summary>
    public static T? GetLastElement<T>(this IReadOnlyList<T>? list) => list.IsNullOrEmpty() ? default : list[^1];

    public static IEnumerable<T> GetLastNElements<T>(this IEnumerable<T> sequence, int n) => sequence.TakeLast(n);

    public static T[] GetRow<T>(this T[,] matrix, int rowNumber)
    {
        var row = new T[matrix.GetLength(1)];
        for (var i = 0; i < row.Length; i++)
            row[i] = matrix[rowNumber, i];
        return row;
    }

    /// <summary>True when no element equals another.</summary>
    public static bool AreDistinct<T>(this IEnumerable<T>? sequence) => sequence == null || sequence.All(new HashSet<T>().Add);

    /// <summary>
    /// The distinct elements that are in only one of the sequences: first those of <paramref name="a"/>, then those of
    /// <paramref name="b"/>.
    /// </summary>
    public static IEnumerable<T> Outer<T>(this IEnumerable<T> a, IEnumerable<T> b) => a.Except(b).Concat(b.Except(a));

    /// <summary>Puts the element just before the one that is at the new index.</summary>
    public static void Move<T>(this List<T> list, int oldIndex, int newIndex)
    {
        var item = list[oldIndex];
        list.RemoveAt(oldIndex);
        list.Insert(newIndex > oldIndex ? newIndex - 1 : newIndex, item);
    }

    /// <summary>Puts the item just before the one that is at the new index, if the list has it.</summary>
    public static void Move<T>(this List<T> list, T item, int newIndex)
    {
        var oldIndex = list.IndexOf(item);
        if (oldIndex >= 0)
            Move(list, oldIndex, newIndex);
    }

    /// <summary>Shuffles a list or an array in place.</summary>
    public static void Shuffle<T>(this IList<T> list)
    {
        for (var k = list.Count; k > 1; k--)
            Swap(list, Chance.Source.Next(k), k - 1);
    }

    /// <summary>Shuffles in place, leaving elements equal to <paramref name="except"/> where they are.</summary>
    public static void Shuffle<T>(this IList<T> list, T except)
    {
        var free = new List<int>();
        for (var i = 0; i < list.Count; i++)
            if (!EqualityComparer<T>.Default.Equals(list[i], except))
                free.Add(i);

        for (var k = free.Count; k > 1; k--)
            Swap(list, free[Chance.Source.Next(k)], free[k - 1]);
    }

    /// <summary>Picks <paramref name="n"/> elements without replacement, in random order; all of them if there are fewer.</summary>
    public static List<T> PickNRandomElements<T>(this IEnumerable<T> sequence, int n)
    {
        var picked = sequence.ToList();
        picked.Shuffle();
        if (n < picked.Count)
            picked.RemoveRange(Math.Max(n, 0), picked.Count - Math.Max(n, 0));
        return picked;
    }

    /// <summary>Picks <paramref name="n"/> elements without replacement, in random order; null if the array has fewer.</summary>
    public static T[]? PickNRandomElements<T>(this T[] array, int n) =>
        array.Length < n ? null : [.. PickNRandomElements((IEnumerable<T>)array, n)];

    /// <summary>The default of the type when there is nothing to pick from.</summary>
    public static T? PickOneRandomElement<T>(this IEnumerable<T>? sequence)
    {
        var list = sequence as IReadOnlyList<T> ?? sequence?.ToArray() ?? [];
        return list.Count == 0 ? default : list[Chance.Source.Next(list.Count)];
    }

    /// <summary>All permutations; equal elements produce duplicates. Positions whose element matches the predicate keep an equal element.</summary>
    public static List<List<T>> GetPermutations<T>(this IReadOnlyList<T> originalList, Func<T, bool>? keepInPlacePredicate = null)
    {
        var (permutations, arrangement, isUsed) = (new List<List<T>>(), new List<T>(), new bool[originalList.Count]);
        Arrange();
        return permutations;

        void Arrange()
        {
            if (arrangement.Count == originalList.Count)
            {
                permutations.Add([.. arrangement]);
                return;
            }

            var place = originalList[arrangement.Count];
            var isKept = keepInPlacePredicate?.Invoke(place) ?? false;
            for (var i = 0; i < originalList.Count; i++)
            {
                if (isUsed[i] || (isKept && !EqualityComparer<T>.Default.Equals(originalList[i], place)))
                    continue;

                isUsed[i] = true;
                arrangement.Add(originalList[i]);
                Arrange();
                arrangement.RemoveAt(arrangement.Count - 1);
                isUsed[i] = false;
            }
        }
    }

    private static void Swap<T>(IList<T> list, int one, int other) => (list[one], list[other]) = (list[other], list[one]);
}
