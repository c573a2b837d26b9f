namespace Trailvex.Client.PlayerScreens;

/// <summary>The screen whose mission list a <see cref="MissionFilterView"/> filters.</summary>
public interface IFilteredMissions
{
    void OnFilterChanged();
}
