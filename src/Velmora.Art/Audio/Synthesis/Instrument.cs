namespace Velmora.Art.Audio.Synthesis;

/// <summary>Plays one note; force is 0 to 1.</summary>
public delegate Voice Instrument(double hz, double seconds, double force, Rng r);
