namespace PlayFabHelper;

// The backend's file calls. Upload and download URLs are signed, so those requests carry no session ticket.

internal static class PlayFabUploadFileService
{
    /// <summary>Initiates, puts and finalizes, all with the same login.</summary>
    /// <param name="profileVersion">
    /// 0 if the account has no file. No version is sent then, because an interrupted first upload may have raised it.
    /// </param>
    public static Observable<GetFilesResult> UploadFile(LoginResult login, string localFilePath, int profileVersion)
    {
        return Initiate(profileVersion == 0 ? null : profileVersion)
            .ContinueWith(initiated => Put(initiated, localFilePath).Select(_ => initiated.ProfileVersion))
            .ContinueWith(version => Call<GetFilesResult>("/File/FinalizeFileUploads", version));

        Observable<InitiateFileUploadsResult> Initiate(int? version) => Call<InitiateFileUploadsResult>("/File/InitiateFileUploads", version)
            .Recover((PlayFabCustomError failure) => failure.PlayFabError.Error == PlayFabErrorCode.EntityFileOperationPending
                ? Call<EmptyResult>("/File/AbortFileUploads", version).ContinueWith(_ => Initiate(version + 1))
                : Observable.Throw<InitiateFileUploadsResult>(failure));

        Observable<T> Call<T>(string path, int? version) where T : class =>
            PlayFabClient.Call<T>(path, new { login.EntityToken.Entity, FileNames = new[] { Path.GetFileName(localFilePath) }, ProfileVersion = version }, login);
    }

    private static Observable<byte[]> Put(InitiateFileUploadsResult initiated, string path)
    {
        var call = WebCall.PutFile(initiated.UploadDetails.FirstOrDefault()?.UploadUrl ?? "", path);
        call.Headers["x-ms-blob-type"] = "BlockBlob";
        return PlayFabDownloadFileService.Transfer(call);
    }
}

internal static class PlayFabDownloadFileService
{
    public static Observable<GetFilesResult> GetFilesObservable(LoginResult login) =>
        PlayFabClient.Call<GetFilesResult>("/File/GetFiles", new { login.EntityToken.Entity }, login);

    public static Observable<byte[]> DownloadFileObservable(string url) => Transfer(WebCall.GetFile(url));

    public static Observable<byte[]> Transfer(WebCall call) =>
        Web.Send(call).Select(static answer => answer.IsSuccess ? answer.Body : throw new WebFailure(WebFailureKind.BadAnswer));
}
