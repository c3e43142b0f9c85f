#include "rewards/show/RewardsShow.hpp"

#include "rewards/reveal/GameRewardsAnimationsPlayer.hpp"
#include "rewards/show/GiveoutRewardsStateMachine.hpp"

namespace Rewards {

void InstallRewardsShow(engine::Scope& scope) {
    scope.Bind<GiveoutRewardsStateMachine, IGiveoutWindow>(&scope);
    scope.Bind<GameRewardsAnimationsPlayer>(engine::Config<RewardAnimationConfig>("rewards/reveals/Giveout"));
}

}
