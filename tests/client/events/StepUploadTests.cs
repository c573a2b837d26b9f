/*
 * Checks how the step counter sends its samples to the backend in batches, and which samples it
 * keeps afterwards. Sample feeds counts into the controller, Upload runs one complete upload, and
 * Batches reads back from the fake backend what was sent. The controller, the player's data and
 * the sample file are shared state: a successful upload moves the last registered timestamp and
 * removes samples from the list.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Player;

namespace Trailvex.Client.Tests;

/// <summary>The game has no permission here, so no routine runs and the test takes every sample itself.</summary>
public sealed class StepUploadTests : IDisposable
{
    private const string Register = "RegisterStepCountSamples";

    private readonly StepCounterController counter = Assets.Read<StepCounterController>(
        File.ReadAllText(Path.Combine(Assets.Store.Folder, "controllers", "StepCounterController.json")));

    private readonly PlayerGame game;

    public StepUploadTests()
    {
        game = new(counter, new StepCounterService());
        game.LogIn();
        DataStore.Set(AuthenticationManagementController.DataStoreTitlePlayerIdPath, "ada");
        game.UserData.CurrentUserData = new();
        game.Backend.Answer("UpdateUserData", new UpdateUserDataResult()).Answer(Register, new RegisterStepSamplesResponse());
        // Four samples per request are few enough for eight samples to need several requests.
        counter.MaxStepCountSamplesSubmittedPerBatch = 4;
        // Counting begins last, when the player id, the user data and the backend's answers are in
        // place.
        counter.BeginStepCounting();
    }

    /// <summary>The counts of every request so far, as in "1 2 | 2 3".</summary>
    private string Batches => string.Join(" | ", game.Backend.Calls.Where(call => call.Name == Register)
        .Select(call => (RegisterStepSamplesRequest)((ExecuteFunctionRequest)call.Request).FunctionParameter!)
        .Select(request => string.Join(' ', request.Samples.Select(sample => sample.StepCount))));

    public void Dispose()
    {
        // Without a login the disposal uploads nothing, so the cleanup doesn't depend on the
        // answers a test has set.
        AuthenticationManagementController.Login = null;
        game.Host.Run(counter.Dispose());
        game.Dispose();
    }

    /// <summary>
    /// The server gets counter readings, so the steps between two batches would be lost unless the
    /// last sample of one opens the next: 4 is sent twice. The fall from 20 to 5 is a restart,
    /// across which no difference makes sense, so nothing overlaps there. Readings of 0, 7 and 7
    /// send nothing.
    /// </summary>
    [Theory]
    [InlineData(new[] { 0, 7, 7 }, "")]
    [InlineData(new[] { 10, 20, 5, 8 }, "10 20 | 5 8")]
    [InlineData(new[] { 1, 2, 3, 4, 5, 6, 7, 8 }, "1 2 3 4 | 4 5 6 7 | 7 8")]
    public void Batches_overlap_by_one_sample_and_end_where_the_counter_restarted(int[] counts, string batches)
    {
        Sample(counts);
        Upload();
        // A second upload without new samples must add no request, although the last sample is
        // still kept.
        Upload();
        Assert.Equal(batches, Batches);
    }

    [Fact]
    public void A_refused_batch_is_sent_again_and_only_then_counts_as_registered()
    {
        Sample(1, 2);
        game.Backend.Refuse(Register, PlayFabErrorCode.InvalidParams);
        Upload();
        // The timestamp still stands at the start of the day, so the refused samples remain due.
        Assert.Equal(Time.UtcNow.Date, game.UserData.LastRegisteredStepCountTimestamp);

        game.Backend.Answer(Register, new RegisterStepSamplesResponse());
        Upload();
        Assert.Equal("1 2 | 1 2", Batches);
        var sent = game.Backend.RequestOf<RegisterStepSamplesRequest>(Register);
        // Registered means up to the time of the last sample sent, not the time of the answer.
        Assert.Equal(("ada's ticket", sent.Samples[^1].Timestamp.UtcDateTime), (sent.SessionTicket, game.UserData.LastRegisteredStepCountTimestamp));
    }

    [Fact]
    public void An_answer_that_arrives_after_midnight_removes_no_sample_of_the_new_day()
    {
        game.Host.Run(counter.LoadCachedAssetReferences());
        Sample(1, 2, 3);
        var answer = new TaskCompletionSource();
        game.Backend.Hold = answer.Task;
        // The upload is started but not run to its end, so the day can change while its request
        // waits for the answer.
        var upload = counter.SendCollectedStepCountSamplesToTheServerAsync();

        game.Host.UtcNow = new(Time.UtcNow.Date.AddDays(1), TimeSpan.Zero);
        Sample(10, 11, 12);
        counter.IsCurrentStepGoalMet(includeLocallyCollectedSteps: true); // drops yesterday's samples
        game.Backend.Hold = null;
        // The new samples now stand where the sent ones stood. Removing three from the front would
        // delete 10, 11 and 12, which the same upload still has to send.
        answer.SetResult();
        game.Host.Run(upload);

        Assert.Equal("1 2 3 | 10 11 12", Batches);
    }

    /// <summary>
    /// After an upload one sample is left as the base for the next batch; without a session both
    /// stay in the file for a later upload.
    /// </summary>
    [Theory]
    [InlineData(true, "1 2", 1)]
    [InlineData(false, "", 2)]
    public void The_end_uploads_only_with_a_session_and_closes_the_file(bool isLoggedIn, string batches, int samplesLeft)
    {
        Sample(1, 2);
        // The user data is disposed before the counter, so the last upload has to work after that.
        game.Host.Run(game.UserData.Dispose());
        if (!isLoggedIn)
            AuthenticationManagementController.Login = null;
        game.Host.Run(counter.Dispose());

        using var file = new StepCountSamplesList(StepCounterController.StepsFilePath());
        Assert.Equal((batches, samplesLeft), (Batches, file.Count));
    }

    private void Upload() => game.Host.Run(counter.SendCollectedStepCountSamplesToTheServerAsync());

    private void Sample(params int[] counts)
    {
        foreach (var count in counts)
        {
            // Time passes before each count, so that the samples don't share one moment.
            game.Host.Step(frames: 4);
            counter.OnStepCountReceivedHandler(count);
            // The handler only takes in the count; StoreSample turns the latest one into a sample,
            // so it has to come second.
            counter.StoreSample();
        }
    }
}
