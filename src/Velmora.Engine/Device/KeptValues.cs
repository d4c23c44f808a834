using System.Globalization;
using System.Security.Cryptography;
using System.Text.Json;

namespace Velmora.Engine;

/// <summary>
/// Small values that the game keeps by name, in a file. It is written at the end of a frame. A damaged file is kept under
/// another name. Secrets, which nobody could give back, have a copy beside them for that case, and are never replaced as
/// long as they can't be opened.
/// </summary>
public sealed class KeptValues
{
    private const int MillisecondsBetweenTries = 3_000;

    private readonly string[] _files;
    private readonly bool _isSecret;
    private readonly Dictionary<string, string> _values;

    private bool _hasChanged;
    private long _nextTry;

    /// <param name="file">Where they lie.</param>
    /// <param name="isSecret">Then only the player's own user of this machine can read it.</param>
    /// <exception cref="InvalidDataException">There are secrets that can't be opened.</exception>
    public KeptValues(string file, bool isSecret = false)
    {
        (_files, _isSecret) = (isSecret ? [file, file + ".copy"] : [file], isSecret);
        _values = Load();
        _hasChanged = !_files.All(File.Exists);
    }

    public bool Has(string name) => _values.ContainsKey(name);

    public string Get(string name, string standard = "") => _values.GetValueOrDefault(name, standard);

    public int Get(string name, int standard) =>
        int.TryParse(Get(name), CultureInfo.InvariantCulture, out var value) ? value : standard;

    public void Set(string name, string value)
    {
        _hasChanged |= _values.GetValueOrDefault(name) != value;
        _values[name] = value;
    }

    public void Set(string name, int value) => Set(name, value.ToString(CultureInfo.InvariantCulture));

    public void Delete(string name) => _hasChanged |= _values.Remove(name);

    public void DeleteAll()
    {
        _hasChanged |= _values.Count > 0;
        _values.Clear();
    }

    /// <summary>
    /// Writes them down if anything has changed. The stage does it after each frame. What finds no room now is tried again
    /// later.
    /// </summary>
    public void Save()
    {
        if (!_hasChanged || Environment.TickCount64 < _nextTry)
        {
            return;
        }

        var content = Protect(JsonSerializer.SerializeToUtf8Bytes(_values));
        _hasChanged = _files.Count(file => SafeFile.Write(file, content, _isSecret)) < _files.Length;
        _nextTry = _hasChanged ? Environment.TickCount64 + MillisecondsBetweenTries : 0;
    }

    private Dictionary<string, string> Load()
    {
        var damaged = new List<string>();
        Exception? reason = null;
        foreach (var file in _files.Where(File.Exists))
        {
            try
            {
                var values = Read(file);
                damaged.ForEach(KeepAside);
                return values;
            }
            catch (Exception problem) when (problem is JsonException or CryptographicException)
            {
                damaged.Add(file);
                reason = problem;
            }
        }

        if (_isSecret && reason is not null)
        {
            throw new InvalidDataException(Explain(reason));
        }

        damaged.ForEach(KeepAside);
        return [];
    }

    private Dictionary<string, string> Read(string file)
    {
        var bytes = File.ReadAllBytes(file);
        if (_isSecret && OperatingSystem.IsWindows())
        {
            bytes = ProtectedData.Unprotect(bytes, optionalEntropy: null, DataProtectionScope.CurrentUser);
        }

        return JsonSerializer.Deserialize<Dictionary<string, string>>(bytes) ?? throw new JsonException("It holds nothing.");
    }

    private static void KeepAside(string file)
    {
        File.Move(file, file + ".damaged", overwrite: true);
        Log.Warning($"[KeptValues] {file} was damaged. A copy is kept as {file}.damaged.");
    }

    private string Explain(Exception reason)
    {
        var why = reason is CryptographicException
            ? "Only the Windows user who got it can open it, and only on the same machine."
            : "It is damaged.";
        return $"Your key can't be opened: {_files[0]}. {why} To start anew, move it and its copy to another folder.";
    }

    private byte[] Protect(byte[] bytes) => _isSecret && OperatingSystem.IsWindows()
        ? ProtectedData.Protect(bytes, optionalEntropy: null, DataProtectionScope.CurrentUser)
        : bytes;
}
