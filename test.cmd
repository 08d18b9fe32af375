@echo off
rem Builds everything and runs all tests. Arguments go to "dotnet test", for example: test --filter Doors
setlocal
set DOTNET_NOLOGO=1
set DOTNET_CLI_TELEMETRY_OPTOUT=1

where dotnet >nul 2>nul || (echo The .NET SDK 10 is missing. Get it from https://dotnet.microsoft.com/download& exit /b 1)

dotnet build "%~dp0Kotonoha.slnx" --nologo -v q "-clp:ErrorsOnly;NoSummary" || exit /b 1
dotnet test "%~dp0tests\Tests.csproj" --no-build --nologo -v m --blame-hang-timeout 5m --blame-hang-dump-type none %*
