#pragma once

#include "features/progression/IKingdomAdvancementDataService.hpp"
#include "features/progression/advancement/KingdomAdvancementBonusMonoComponent.hpp"
#include "ui/widgets/FillBarHorizontal.hpp"

namespace Features::Progression {

// The player's crowns on their way to the next card, which waits at the end of the bar.
class KingdomAdvancementProgressMonoComponent final : public engine::Component {
public:
    void OnCreated() override;

    void ShowCrowns(std::int64_t crowns) { _crowns->SetText(std::to_string(crowns)); }
    void ShowGoal(int goal) { _goal->SetText("/" + std::to_string(goal)); }
    void ShowCard(const KingdomAdvancementCardData& card);
    // There is no next card, only the last one.
    void ShowComplete();
    // From 0 to 1.
    engine::Task<> FillBar(float share, float seconds) {
        return _bar.SetBarSizeFromNormalized(share, seconds);
    }

    engine::Transform& CrownIcon() const { return *_crownIcon; }
    // The card at the end of the bar, with its bonus.
    engine::RectTransform& Card() const { return _card->GetRect(); }
    KingdomAdvancementBonusMonoComponent& Bonus() const { return *_bonus; }

private:
    engine::Ref<engine::Text> _crowns, _goal;
    engine::Ref<engine::SceneObject> _complete; // in place of both
    engine::Ref<engine::Image> _fillBar, _cardIcon;
    engine::Ref<engine::Transform> _crownIcon, _card;
    engine::Ref<KingdomAdvancementBonusMonoComponent> _bonus;
    Ui::FillBarHorizontal _bar;
    engine::Config<KingdomAdvancementConfiguration> _configuration;

    BOOST_DESCRIBE_CLASS(KingdomAdvancementProgressMonoComponent, (), (), (),
                         (_crowns, _goal, _complete, _fillBar, _cardIcon, _crownIcon, _card, _bonus))
};

}
