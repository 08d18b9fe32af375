namespace SaveSystem;

/// <summary>The files of a slot that is not loaded yet, for the steps that migrate and repair it.</summary>
public sealed class SlotRecords(string directory)
{
    /// <summary>The holder whose record was read last; a failure is attributed to it.</summary>
    private BasicSaveData? _holder;

    /// <summary>
    /// Runs the steps in order. A step that hits an unreadable record or a write failure is aborted and reported; the others
    /// still run.
    /// </summary>
    public void Run(params ReadOnlySpan<Action<SlotRecords>> steps)
    {
        foreach (var step in steps)
            try
            {
                _holder = null;
                step(this);
            }
            catch (WriteFailure failure)
            {
                failure.Holder.PublishSaveFailure(failure.InnerException!);
            }
            catch (Exception exception) when (_holder != null)
            {
                _holder.PublishLoadFailure(exception);
            }
    }

    /// <summary>Null when the slot has no such record.</summary>
    public T? Read<T>(JsonBasedSaveData<T> holder) where T : class, new()
    {
        _holder = holder;
        return holder.ReadData(directory) ?? (UnreadableFiles.Contains(holder.GetFullPath(directory))
            ? throw new InvalidDataException($"{holder.GetFullPath(directory)} holds no Base64 text.")
            : null);
    }

    /// <summary>The record, or else the one with which the holder would load.</summary>
    public T ReadOrDefault<T>(JsonBasedSaveData<T> holder) where T : class, new() => Read(holder) ?? holder.GetDefaultValue();

    /// <summary>For holders with their own file format.</summary>
    public T Read<T>(BasicSaveData holder, Func<string, T> read)
    {
        _holder = holder;
        return read(directory);
    }

    /// <summary>A null record makes the holder load its default.</summary>
    public void Write<T>(JsonBasedSaveData<T> holder, T? record) where T : class, new() => Write(holder, () => holder.WriteData(directory, record));

    /// <summary>For holders with their own file format.</summary>
    public static void Write(BasicSaveData holder, Action write)
    {
        try
        {
            write();
        }
        catch (Exception fault) when (Files.IsDeviceFault(fault))
        {
            throw new WriteFailure(holder, fault);
        }
    }

    private sealed class WriteFailure(BasicSaveData holder, Exception fault) : Exception(fault.Message, fault)
    {
        public BasicSaveData Holder => holder;
    }
}
