namespace Trailvex.Client.Datastore;

/// <inheritdoc/>
public class IsActivePathIntegerComparisonVB : IsActivePathNumberComparisonVB<int>;
