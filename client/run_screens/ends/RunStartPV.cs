using Trailvex.Client.Matchmaking;

namespace Trailvex.Client.RunScreens;

/// <summary>Names the team while a run begins.</summary>
public partial class RunStartPV : PlayerListPV<RunStartPVC>
{
    internal SoundEvent runStartSfx = null!;
}
