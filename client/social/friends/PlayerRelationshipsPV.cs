using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Social;

/// <summary>Two tabs: the player's friends, and the search for more.</summary>
public partial class PlayerRelationshipsPV : PanelView
{
    internal TabsDict tabsDict = [];
    internal PlayerRelationshipTab defaultTab = PlayerRelationshipTab.Friends;
    internal FriendsView friendsView = null!;

    private PlayerRelationshipTab currentTab;
    private bool hasStarted;

    /// <summary><see cref="PlayerRelationshipController.ChangeCount"/> when another screen covered this one; null when the screen was popped instead.</summary>
    private int? changesWhenCovered;

    /// <param name="tabIndex">A <see cref="PlayerRelationshipTab"/> as an int.</param>
    public void SetTab(int tabIndex)
    {
        if ((PlayerRelationshipTab)tabIndex == currentTab)
            return;
        tabsDict[currentTab].view.Hide().Forget();
        currentTab = (PlayerRelationshipTab)tabIndex;
        tabsDict[currentTab].view.Show().Forget();
    }

    protected override void Start()
    {
        tabsDict[defaultTab].tab.SetIsOnWithoutNotify(true);
        tabsDict[defaultTab].view.Show().Forget();
        (currentTab, hasStarted) = (defaultTab, true);
    }

    /// <summary>The view is kept between visits. Each new visit reloads the friends, and so does a relationship changed on a profile.</summary>
    protected override void OnEnable()
    {
        if (hasStarted && !friendsView.IsRequestsScreenOpen && changesWhenCovered != PlayerRelationshipController.ChangeCount)
            friendsView.OnRefresh();
    }

    protected override void OnDisable() => changesWhenCovered = IsCovered ? PlayerRelationshipController.ChangeCount : null;

    public enum PlayerRelationshipTab
    {
        Friends = 0,
        Add = 1,
    }

    public record TabGroup(Toggle tab, PlayerListViewBase view);

    public class TabsDict : SerializedDictionary<PlayerRelationshipTab, TabGroup>;
}
