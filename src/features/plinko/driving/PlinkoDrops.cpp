#include "features/plinko/driving/PlinkoDrops.hpp"

#include <algorithm>
#include <fmt/format.h>

namespace Features::Plinko {

using namespace engine;

PlinkoDrops PlinkoDrops::Try(PlinkoSceneGameComponentsProvider& board, Markov::PlinkoChain& chain,
                             Markov::PlinkoProcessData& decision, int target, int count) {
    PlinkoDrops drops;
    drops.Buckets.resize(board.Buckets().size());
    for (int drop = 0; drop < count; ++drop) {
        decision.ButtonIndex = target;
        chain.Process();
        auto& ball = *board.PlaceBall(target).Get<PlinkoBallMotion>();
        ball.Launch();
        const Subscription touches = ball.Body().Collided.Subscribe([&](Collider& other) {
            ball.MagnetForce(decision.PlinkoBallMagnetDirection);
            if (const auto* bumper = other.Holder().Get<IPlinkoBonusReward>()) {
                ball.PushFrom(other.Holder(), bumper->GetCollisionPower());
                ++drops.Bumps;
            }
            ball.Spin();
        });
        const Subscription landing = ball.Body().Entered.Subscribe([&](Collider& other) {
            const auto bucket = std::ranges::find(board.Buckets(), &other.Holder(),
                                                  [](const auto& each) { return &each->Holder(); });
            ++drops.Buckets.at(std::size_t(bucket - board.Buckets().begin()));
            ball.Stop();
        });
        const Subscription rests = ball.Rested.Subscribe([&] {
            const Vector3 place = ball.GetTransform().LocalPosition();
            ++drops.Rests[fmt::format("({:.1f}, {:.1f})", place.x, place.y)];
        });
        drops.Seconds.push_back(board.FinishFall(ball));
        ball.Holder().Destroy();
        ball.Holder().GetWorld().Bury();
    }
    std::ranges::sort(drops.Seconds);
    return drops;
}

std::string PlinkoDrops::Text() const {
    const auto balls = float(Seconds.size());
    const auto at = [this](double share) {
        return Seconds.at(std::size_t(double(Seconds.size() - 1) * share));
    };
    std::string text = "buckets";
    for (const int bucket : Buckets)
        text += fmt::format(" {:4.1f}%", float(bucket) * 100 / balls);
    text += fmt::format(", seconds {:.1f} to {:.1f}, mostly {:.1f} to {:.1f}, {:.1f} bumps", at(0), at(1),
                        at(0.05), at(0.95), float(Bumps) / balls);
    for (const auto& [place, count] : Rests)
        text += fmt::format(", {} rested at {}", count, place);
    return text;
}

}
