namespace Trailvex.Engine;

/// <param name="Latitude">Degrees.</param>
/// <param name="Longitude">Degrees.</param>
/// <param name="Speed">Metres per second.</param>
internal readonly record struct LocationFix(double Latitude, double Longitude, double Speed, DateTimeOffset Time);
