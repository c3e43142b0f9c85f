#include "backend/CurlTransport.hpp"
#include "engine/reflection/Json.hpp"
#include "engine/storage/Files.hpp"
#include "engine/storage/Preferences.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "support/LogCapture.hpp"
#include "tools/logsharing/LogUploader.hpp"
#include "tools/logsharing/SharedLog.hpp"

#include <gmock/gmock.h>
#include <httplib.h>

#include <thread>
#include <unistd.h>

using namespace engine;
using namespace Tools;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::Not;

namespace {

// With a chat service on this machine.
class LogSharing : public testing::Test {
protected:
    LogSharing() {
        SetDataFolder(Folder);
        Preferences::RemoveAll();
        const int port = _service.bind_to_any_port("127.0.0.1");
        const std::string address = "http://127.0.0.1:" + std::to_string(port);
        _service.Post(".*", [this, address](const httplib::Request& request, httplib::Response& response) {
            Asked.push_back(request.path);
            LastBody =
                request.is_multipart_form_data() ? request.get_file_value("file").content : request.body;
            EXPECT_EQ(request.has_header("Authorization"), request.path != "/place");
            response.status = request.path == Refused ? 500 : 200;
            response.set_content(
                Json{{"ok", request.path != Refused}, {"upload_url", address + "/place"}, {"file_id", "F1"}}
                    .dump(),
                "application/json");
        });
        _thread = std::thread([this] { _service.listen_after_bind(); });
        while (!_service.is_running())
            std::this_thread::yield();
        Config<LogSharingConfig>::Replace(
            {.ServiceAddress = address, .ChannelId = "C1", .ChannelName = "logs"});
    }
    ~LogSharing() override {
        _service.stop();
        _thread.join();
        ConfigFile::Clear();
        SetDataFolder({});
        std::filesystem::remove_all(Folder);
    }
    void Share(const std::filesystem::path& file) { Await(_uploader->PostFile(file)); }
    void Say(const std::string& text) { Await(_uploader->PostMessage(text)); }
    void Await(const Task<>& upload) {
        for (int frame = 0; frame < 5000 && !upload.IsFinished(); ++frame) {
            Loop.RunFrame(0.001);
            std::this_thread::sleep_for(std::chrono::milliseconds(1));
        }
        upload.Result();
    }

    const std::filesystem::path Folder = testing::TempDir() + "cardkeep-logs-" + std::to_string(getpid());
    LogCapture Log;
    FrameLoop Loop;
    std::string Refused, LastBody;
    std::vector<std::string> Asked;

private:
    const engine::Share<LogUploader> _uploader =
        Make<LogUploader>([](const std::string& address) { return Make<BackEnd::CurlTransport>(address); });
    httplib::Server _service;
    std::thread _thread;
};

constexpr const char* first = "/api/files.getUploadURLExternal";
constexpr const char* last = "/api/files.completeUploadExternal";

TEST_F(LogSharing, SendsAFileAndSaysWhereItComesFrom) {
    Preferences::Set(LogSharingConfig::TokenPreference, "secret");
    WriteFile(Folder / "a \"b\".txt", "all that happened");
    Share(Folder / "a \"b\".txt");
    EXPECT_THAT(Asked, ElementsAre(first, "/place", last));
    const Json completion = Json::parse(LastBody);
    EXPECT_EQ(completion["files"][0]["id"], "F1");
    EXPECT_THAT(std::string(completion["initial_comment"]), HasSubstr("Log: a \"b\".txt\nBuild: "));
    EXPECT_TRUE(Log.Has("Upload completed successfully."));
    EXPECT_FALSE(Log.Has("secret"));
}

TEST_F(LogSharing, GoesNoFurtherThanTheServiceLetsIt) {
    Preferences::Set(LogSharingConfig::TokenPreference, "secret");
    WriteFile(Folder / "log.txt", "all that happened");
    Refused = "/place";
    Share(Folder / "log.txt");
    EXPECT_THAT(Asked, ElementsAre(first, "/place"));
    EXPECT_EQ(LastBody, "all that happened");
    Refused = first;
    Share(Folder / "log.txt");
    EXPECT_THAT(Asked, ElementsAre(first, "/place", first));
}

TEST_F(LogSharing, WritesALineToTheChannel) {
    Preferences::Set(LogSharingConfig::TokenPreference, "secret");
    Say("a & b");
    EXPECT_THAT(Asked, ElementsAre("/api/chat.postMessage"));
    EXPECT_EQ(LastBody, "token=secret&channel=logs&text=a%20%26%20b");
}

TEST_F(LogSharing, SendsNothingWithoutAToken) {
    WriteFile(Folder / "log.txt", "all that happened");
    Share(Folder / "log.txt");
    Say("hello");
    EXPECT_THAT(Asked, IsEmpty());
}

TEST_F(LogSharing, LeavesOutWhatTheServerAnswered) {
    SharedLog log;
    DebugLog::Normal("[Info] [Network] Read callback {\"money\":500}");
    DebugLog::Error("[Error] [Gameplay] The deck is empty");
    EXPECT_THAT(
        ReadFile(log.Save()).value(),
        testing::AllOf(HasSubstr("Read callback"), HasSubstr("The deck is empty"), Not(HasSubstr("500"))));
}

}
