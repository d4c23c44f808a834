using System.Globalization;
using System.Text.Json;

namespace Velmora.Engine;

/// <summary>
/// Small values that the game remembers by name. They are written aside first, so that a crash while saving loses
/// nothing; a damaged file is kept under another name.
/// </summary>
public sealed class Preferences
{
    private readonly string _file;
    private readonly Dictionary<string, string> _values;

    public Preferences(string file)
    {
        _file = file;
        _values = Load();
    }

    public bool Has(string name) => _values.ContainsKey(name);

    public string Get(string name, string standard = "") => _values.GetValueOrDefault(name, standard);

    public int Get(string name, int standard) =>
        int.TryParse(Get(name), CultureInfo.InvariantCulture, out var value) ? value : standard;

    public double Get(string name, double standard) =>
        double.TryParse(Get(name), CultureInfo.InvariantCulture, out var value) ? value : standard;

    public void Set(string name, string value)
    {
        if (_values.GetValueOrDefault(name) != value)
        {
            _values[name] = value;
            Save();
        }
    }

    public void Set(string name, double value) => Set(name, value.ToString(CultureInfo.InvariantCulture));

    public void Delete(string name)
    {
        if (_values.Remove(name))
        {
            Save();
        }
    }

    public void DeleteAll()
    {
        _values.Clear();
        Save();
    }

    public void Save()
    {
        var aside = _file + ".new";
        File.WriteAllText(aside, JsonSerializer.Serialize(_values));
        File.Move(aside, _file, overwrite: true);
    }

    private Dictionary<string, string> Load()
    {
        if (!File.Exists(_file))
        {
            return [];
        }

        try
        {
            return JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(_file)) ?? [];
        }
        catch (JsonException)
        {
            File.Move(_file, _file + ".damaged", overwrite: true);
            Log.Warning($"[Preferences] {_file} was damaged. It is kept as {_file}.damaged; all is as at the start.");
            return [];
        }
    }
}
