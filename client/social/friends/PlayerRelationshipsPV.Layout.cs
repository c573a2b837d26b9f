/*
 * Builds the friends screen: a top bar with the requests button, two tabs, and the friends and
 * search views stacked in one layer. It also fills tabsDict, through which SetTab and Start show
 * and hide those views.
 */
using Trailvex.Client.Screens;
using Trailvex.Client.UI;

namespace Trailvex.Client.Social;

[Template("ui/Friends")]
public partial class PlayerRelationshipsPV : ILayout<PlayerRelationshipsPV>
{
    public static Element Layout(PlayerRelationshipsPV v)
    {
        var tabs = Parts.Tabs(v.SetTab, ("friends", "Friends"), ("join-team", "Add")).Name("Tabs");
        var toggles = tabs.Object.GetComponentsInChildren<Toggle>(includeInactive: true);
        var (friends, search) = (Ui.Make<FriendsView>().As(out v.friendsView), Ui.Make<PlayerSearchView>());
        toggles[0].SceneObject.Name = "FriendsToggle";
        v.friendsView.findPlayersButton.OnClick.Bind(() => tabs.Component.Chosen = (int)PlayerRelationshipTab.Add);
        // The toggles' order has to match both the labels given to Parts.Tabs and the values of
        // PlayerRelationshipTab, since SetTab casts the index: 0 is Friends, 1 is Add.
        v.tabsDict[PlayerRelationshipTab.Friends] = new(toggles[0], v.friendsView);
        v.tabsDict[PlayerRelationshipTab.Add] = new(toggles[1], search.Component);
        return Parts.Screen(
            Parts.TopBar("Friends", null, v.friendsView.RequestsButton()),
            Ui.Column(Ui.Space(2), tabs, Ui.Layer(friends.Fill(), search.Fill()).Flex()).Gap(16).Padding(20, 0),
            Ui.Make<MainTabs>());
    }
}
