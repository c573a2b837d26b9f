namespace Trailvex.Client.PlayerScreens;

/// <summary>The screen whose missions a <see cref="MissionFilterView"/> chooses.</summary>
public interface IFilteredMissions
{
    void OnFilterChanged();
}
