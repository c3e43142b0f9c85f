#pragma once

#include "features/offers/OfferGameContentEntity.hpp"
#include "features/offers/chains/OfferChainService.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"

namespace Features::Offers {

// One run of a chain. Its button has a mark while the next step is free.
template <class Definitions>
class OfferChainGameContentEntity
    : public OfferGameContentEntity<Definitions, OfferChainService, OfferChainSaveLoadService> {
    using Offer = OfferGameContentEntity<Definitions, OfferChainService, OfferChainSaveLoadService>;

protected:
    struct Chain {
        const char* SaveKey;
        const char* StepsTable;
        int MaxCountItems;
    };
    OfferChainGameContentEntity(GlobalEvents::EventCalendarData run, OfferNames names, Chain chain)
        : Offer(std::move(run), names),
          _chain(chain) {}

private:
    void InstallContainer(engine::Scope& container) override {
        Offer::InstallContainer(container);
        container.Bind<OfferChainSaveLoadService>(_chain.SaveKey);
        container.Bind<OfferChainService>(_chain.StepsTable, _chain.MaxCountItems);
    }

    engine::Task<> ProcessInitializationLogic() override {
        co_await Offer::ProcessInitializationLogic();
        auto& service = this->Container().template Get<OfferChainService>();
        if (!this->Button())
            co_return;
        this->Keep(service.OnProductUpdated.Subscribe([this, &service] { MarkFree(service); }));
        MarkFree(service);
    }

    // The free steps after a paid one belong to it.
    engine::Task<> PayRest() override {
        auto& service = this->Container().template Get<OfferChainService>();
        while (!service.Gifts().empty()) {
            this->Container().template Get<Rewards::IGiveoutRewardsService>().AddReward(
                service.Gifts().front(), service.ReasonOfNext());
            co_await service.ConfirmClaim("");
        }
    }

    void MarkFree(const OfferChainService& service) {
        this->Mark(service.NextProductIsFree() ? "!" : "");
    }

    const Chain _chain;
};

class OfferSnakeGameContentEntity final : public OfferChainGameContentEntity<OfferSnakeDefinitionContainer> {
public:
    explicit OfferSnakeGameContentEntity(GlobalEvents::EventCalendarData run);
};

class OfferPillarGameContentEntity final
    : public OfferChainGameContentEntity<OfferPillarDefinitionContainer> {
public:
    explicit OfferPillarGameContentEntity(GlobalEvents::EventCalendarData run);
};

// Makes the chains and their windows known.
void AddOfferChains();

}
