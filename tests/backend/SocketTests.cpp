#include "backend/NakamaSocket.hpp"
#include "backend/OnlineGame.hpp"
#include "gameserver/WebSocketFrames.hpp"
#include "support/HeardNotifications.hpp"

using namespace BackEnd;
using testing::ElementsAre;
using testing::IsEmpty;

namespace {

class Socket : public OnlineGame {
protected:
    Socket() {
        LogIn();
        Project->Create<NakamaSocket>(Nakama().Profile(), Heard);
        Loop.Run(1);
    }
    HeardNotifications Heard;
};

TEST_F(Socket, ComesBackAfterAnOutageHoweverLong) {
    Server.Notify(1, "before");
    Loop.Run(0.1);
    Line.IsDown = true;
    Loop.Run(0.1);
    Server.Notify(1, "during");
    Time += std::chrono::days(60); // the login has expired
    Loop.Run(60);
    EXPECT_THAT(Heard.Contents, ElementsAre("before"));
    EXPECT_TRUE(Log.Has("Disconnect from nakama socket"));
    EXPECT_TRUE(Log.Has("Try to reconnect socket"));
    Line.IsDown = false;
    Loop.Run(5);
    Server.Notify(1, "after");
    Loop.Run(0.1);
    EXPECT_THAT(Heard.Contents, ElementsAre("before", "during", "after"));
}

TEST_F(Socket, EndsWithTheGame) {
    Project.Close();
    Server.Notify(1, "too late");
    Loop.Run(5);
    EXPECT_THAT(Heard.Contents, IsEmpty());
    EXPECT_FALSE(Log.Has("Disconnect from nakama socket"));
}

// The example of the protocol's own text.
TEST(WebSocketFrames, ShowTheServersAnswerToAKey) {
    EXPECT_EQ(GameServers::AnswerToWebSocketKey("dGhlIHNhbXBsZSBub25jZQ=="), "s3pPLMBiTxaQ9kYGzzhZRbK+xOo=");
}

TEST(WebSocketFrames, ArriveWholeHoweverTheyAreTorn) {
    using namespace GameServers;
    for (const std::size_t size : {0, 125, 126, 65535, 65536}) {
        const std::string content(size, 'a');
        for (const std::string& bytes :
             {ServersFrame({.Content = content}),
              ClientsFrame({.Kind = WebSocketFrame::Pong, .IsLast = false, .Content = content})}) {
            std::string arrived = bytes.substr(0, bytes.size() - 1);
            EXPECT_FALSE(TakeFrame(arrived)) << size;
            arrived += bytes.back() + std::string("next");
            const auto frame = TakeFrame(arrived);
            ASSERT_TRUE(frame) << size;
            EXPECT_EQ(frame->Content, content);
            EXPECT_EQ(frame->IsLast, frame->Kind == WebSocketFrame::Text);
            EXPECT_EQ(arrived, "next");
        }
    }
    std::string tooLarge("\x81\x7f\x7f\xff\xff\xff\xff\xff\xff\xff", 10);
    EXPECT_THROW(TakeFrame(tooLarge), std::runtime_error);
}

}
