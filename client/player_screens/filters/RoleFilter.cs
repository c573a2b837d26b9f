using System.Collections;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Keeps the gear of one role.</summary>
public class RoleFilter : IFilter
{
    internal Role role = null!;

    public IEnumerable ApplyFilter(IEnumerable list) => list.Cast<ItemGear>().Where(entry => entry.Gear.Role?.Id == role.Id);
}
