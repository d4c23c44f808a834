namespace Velmora.Managers;

/// <summary>Where boosters are made.</summary>
public sealed class WorkshopScreenManager() : BenchScreenManager(() => SharedData.workshopData);
