using Microsoft.Data.Sqlite;

namespace Server;

/// <summary>The SQLite file, used by one request at a time. Values reach a statement only as its parameters $1, $2 and so on.</summary>
public sealed class Database : IDisposable
{
    private readonly Lock _gate = new();
    private readonly SqliteConnection _connection;
    private SqliteTransaction? _transaction;

    public Database(string folder)
    {
        Directory.CreateDirectory(folder);
        var path = Path.Combine(folder, "server.db");
        // A custom id is enough to log in.
        PrivateFiles.Open(path, FileShare.ReadWrite).Dispose();

        _connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false, ForeignKeys = true }.ToString());
        _connection.Open();
        Run("PRAGMA journal_mode = WAL; PRAGMA secure_delete = ON; PRAGMA cache_size = -32000");
    }

    /// <summary>Returns the number of changed rows.</summary>
    public int Run(string sql, params object?[] values) => With(sql, values, static command => command.ExecuteNonQuery());

    /// <summary>The first column of the first row, or the default when there is none. Integers are <see cref="long"/>.</summary>
    public T? Value<T>(string sql, params object?[] values) => With(sql, values, static command => command.ExecuteScalar() is T value ? value : default);

    public List<T> Rows<T>(string sql, Func<SqliteDataReader, T> read, params object?[] values) => With(sql, values, command =>
    {
        using var reader = command.ExecuteReader();
        var rows = new List<T>();
        while (reader.Read())
            rows.Add(read(reader));
        return rows;
    });

    /// <summary>Does the work as one transaction: an exception undoes all of it.</summary>
    public T Together<T>(Func<T> work)
    {
        lock (_gate)
        {
            using var transaction = _transaction = _connection.BeginTransaction(deferred: true);
            try
            {
                var result = work();
                transaction.Commit();
                return result;
            }
            finally
            {
                _transaction = null;
            }
        }
    }

    /// <summary>Copies the stream into a blob, which must have its length already.</summary>
    public void FillBlob(string table, string column, long row, Stream content)
    {
        lock (_gate)
        {
            using var blob = new SqliteBlob(_connection, table, column, row);
            content.CopyTo(blob);
        }
    }

    public void ReadBlob(string table, string column, long row, Stream destination)
    {
        lock (_gate)
        {
            using var blob = new SqliteBlob(_connection, table, column, row, readOnly: true);
            blob.CopyTo(destination);
        }
    }

    /// <summary>Empties the write-ahead log, which still holds the content of deleted rows.</summary>
    public void EraseDeletedRows() => Run("PRAGMA wal_checkpoint(TRUNCATE)");

    public void Dispose()
    {
        lock (_gate)
            _connection.Dispose();
    }

    private T With<T>(string sql, object?[] values, Func<SqliteCommand, T> execute)
    {
        lock (_gate)
        {
            using var command = new SqliteCommand(sql, _connection, _transaction);
            for (var i = 0; i < values.Length; i++)
                command.Parameters.AddWithValue($"${i + 1}", values[i] ?? DBNull.Value);
            return execute(command);
        }
    }
}
