using System.Globalization;
using System.Security.Cryptography;
using System.Text.Json;

namespace Velmora.Engine;

/// <summary>
/// Small values that the game keeps by name, in a file. It is written at the end of a frame. A damaged file is kept under
/// another name.
/// </summary>
/// <param name="file">Where they lie.</param>
/// <param name="isSecret">Then only the player's own user of this machine can read it.</param>
public sealed class KeptValues(string file, bool isSecret = false)
{
    private readonly Dictionary<string, string> _values = Load(file, isSecret);
    private bool _hasChanged;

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

    /// <summary>Writes the file if anything has changed. The stage does it after each frame.</summary>
    public void Save()
    {
        if (!_hasChanged)
        {
            return;
        }

        _hasChanged = false;
        SafeFile.Write(file, Protect(JsonSerializer.SerializeToUtf8Bytes(_values)), isSecret);
    }

    private static Dictionary<string, string> Load(string file, bool isSecret)
    {
        if (!File.Exists(file))
        {
            return [];
        }

        try
        {
            var bytes = File.ReadAllBytes(file);
            if (isSecret && OperatingSystem.IsWindows())
            {
                bytes = ProtectedData.Unprotect(bytes, optionalEntropy: null, DataProtectionScope.CurrentUser);
            }

            return JsonSerializer.Deserialize<Dictionary<string, string>>(bytes) ?? [];
        }
        catch (Exception problem) when (problem is JsonException or CryptographicException)
        {
            File.Move(file, file + ".damaged", overwrite: true);
            Log.Warning($"[KeptValues] {file} was damaged. It is kept as {file}.damaged; all is as at the start.");
            return [];
        }
    }

    private byte[] Protect(byte[] bytes) => isSecret && OperatingSystem.IsWindows()
        ? ProtectedData.Protect(bytes, optionalEntropy: null, DataProtectionScope.CurrentUser)
        : bytes;
}
