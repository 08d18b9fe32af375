using System.Numerics;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Engine2D;

/// <summary>
/// The spatial index of all active pieces. Their bounds are stored in four arrays that are compared eight at a time: for the
/// thousand pieces of a large map this beats any tree, and moving one costs four writes.
/// </summary>
internal sealed class PieceMap
{
    private const int Lanes = 8;

    private readonly List<Piece> _pieces = [];
    private float[] _left = [];
    private float[] _bottom = [];
    private float[] _right = [];
    private float[] _top = [];

    /// <summary>Adds the piece, or updates its bounds.</summary>
    public void Put(Piece piece)
    {
        if (piece.Slot < 0)
        {
            piece.Slot = _pieces.Count;
            _pieces.Add(piece);
            if (_pieces.Count > _left.Length)
                Grow();
        }

        var slot = piece.Slot;
        (_left[slot], _bottom[slot]) = (piece.Min.X, piece.Min.Y);
        (_right[slot], _top[slot]) = (piece.Max.X, piece.Max.Y);
    }

    public void Remove(Piece piece)
    {
        if (piece.Slot < 0)
            return;

        var last = _pieces[^1];
        _pieces.RemoveAt(_pieces.Count - 1);
        Clear(last.Slot);
        if (last != piece)
        {
            _pieces[piece.Slot] = last;
            last.Slot = piece.Slot;
            Put(last);
        }

        piece.Slot = -1;
    }

    /// <summary>Fills the list with the pieces whose bounds overlap the rectangle.</summary>
    public void Find(Vector2 min, Vector2 max, List<Piece> found)
    {
        found.Clear();
        var (left, bottom) = (Vector256.Create(min.X), Vector256.Create(min.Y));
        var (right, top) = (Vector256.Create(max.X), Vector256.Create(max.Y));
        ref var lefts = ref MemoryMarshal.GetArrayDataReference(_left);
        ref var bottoms = ref MemoryMarshal.GetArrayDataReference(_bottom);
        ref var rights = ref MemoryMarshal.GetArrayDataReference(_right);
        ref var tops = ref MemoryMarshal.GetArrayDataReference(_top);
        for (var i = 0; i < _pieces.Count; i += Lanes)
        {
            var near = Vector256.LessThanOrEqual(Vector256.LoadUnsafe(ref lefts, (nuint)i), right)
                & Vector256.GreaterThanOrEqual(Vector256.LoadUnsafe(ref rights, (nuint)i), left)
                & Vector256.LessThanOrEqual(Vector256.LoadUnsafe(ref bottoms, (nuint)i), top)
                & Vector256.GreaterThanOrEqual(Vector256.LoadUnsafe(ref tops, (nuint)i), bottom);
            for (var bits = near.ExtractMostSignificantBits(); bits != 0; bits &= bits - 1)
                found.Add(_pieces[i + BitOperations.TrailingZeroCount(bits)]);
        }
    }

    private void Grow()
    {
        var (from, size) = (_left.Length, Math.Max(Lanes * 8, _left.Length * 2));
        Array.Resize(ref _left, size);
        Array.Resize(ref _bottom, size);
        Array.Resize(ref _right, size);
        Array.Resize(ref _top, size);
        for (var slot = from; slot < size; slot++)
            Clear(slot);
    }

    /// <summary>An empty slot is never found.</summary>
    private void Clear(int slot) => _left[slot] = float.NaN;
}
