namespace Trailvex.Client;

/// <summary>The group of friends who run together.</summary>
public partial class PartyController : GameController<PartyController>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PartyController));

    private PartyDetail? currentPartyDetail;

    public bool IsInParty => currentPartyDetail != null;
    public List<PartyPlayerDetail> Players => currentPartyDetail?.Players ?? [];

    public async FrameTask LeaveParty()
    {
        if (!IsInParty)
        {
            log.Warn("Trying to leave a party, but this player was never in one!");
            return;
        }

        currentPartyDetail = null;
        await DownstreamController.Instance.Dispose();
    }
}
