/*
 * Returns claimed quest rewards in the shape of run rewards, adding no fields.
 */
namespace OskelShared.Package.Model.Quests;

public class ClaimQuestRewardsResponse : BaseRunRewardsResponse;
