namespace OskelShared.Package.Model.PathroverMaps;

/// <summary>Also answers a request to travel to the next map.</summary>
public class GetCurrentSingleplayerMapResponse : BaseCurrentSingleplayerMapResponse;
