using System.Runtime.InteropServices;

namespace Engine2D;

/// <summary>The heap of the C library, from which the graphics driver takes many small blocks while it starts.</summary>
internal static unsafe partial class NativeHeap
{
    private const int HugePage = 2 << 20, Reserved = 12 * HugePage;
    private const int AdviseHugePages = 14;

    /// <summary>
    /// Asks Linux to back the next 24 MB of this thread's heap with huge pages, which spares thousands of page faults. It is only
    /// advice: where the system or its C library works differently, nothing changes.
    /// </summary>
    public static void PreferHugePages()
    {
        if (!OperatingSystem.IsLinux())
            return;

        // After a block of this size was freed, glibc takes smaller ones from the heap and keeps them there when they are freed.
        NativeMemory.Free(NativeMemory.Alloc(Reserved + HugePage));
        var block = NativeMemory.AlignedAlloc(Reserved, (nuint)Environment.SystemPageSize);
        _ = Advise(block, Reserved, AdviseHugePages);
        NativeMemory.AlignedFree(block);
    }

    [LibraryImport("libc", EntryPoint = "madvise")]
    private static partial int Advise(void* start, nuint length, int advice);
}
