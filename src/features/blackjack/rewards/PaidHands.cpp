#include "features/blackjack/rewards/PaidHands.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/rewards/HandPayment.hpp"

namespace Features::BlackJack {

engine::Subscription OnHandPaid(Progression::IQuestService& questService,
                                Boot::IGameModesService& gameModesService,
                                std::function<void(const HandPrize&)> listener) {
    return questService.QuestUpdate().Subscribe(
        [&gameModesService, listener = std::move(listener)](Progression::QuestType type, int) {
            if (type == Progression::QuestType::BlackJackCard)
                listener(gameModesService.BlackJack()->Resolve<HandPayment>()->Prize());
        });
}

}
