#pragma once

#include "engine/ui/Button.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "features/raids/FakePlayer.hpp"
#include "features/raids/raid/RaidSumMonoComponent.hpp"
#include "ui/components/VisualUIPlayerMonoComponent.hpp"
#include "ui/panels/PanelBase.hpp"
#include "ui/panels/SilentPresenter.hpp"

namespace Features::Raids {

// Whom the player robs, what he has taken so far, and in the end the result.
class GatesRobberyGamePanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::Button> ExitButton;
    engine::Ref<RaidSumMonoComponent> Reward;
    // Where the sum of a gate flies: right above the counter, which can be read meanwhile.
    engine::Vector3 Landing() const { return _counterText->GetTransform().ToWorld().Point({0, 170, 0}); }

    void SetupEnemyPanel(const FakePlayer& fakePlayer, std::int64_t maxMoney);
    // Counts what has arrived.
    engine::Task<> AddMoney(std::int64_t money);
    // Takes the place of all others.
    engine::Task<> ShowResult(const FakePlayer& fakePlayer, bool isPerfect);

private:
    void SetMoneyText(std::int64_t money);

    std::int64_t _money = 0;
    engine::Ref<engine::CanvasGroup> _play, _result;
    engine::Ref<Ui::VisualUIPlayerMonoComponent> _enemy;
    engine::Ref<engine::Text> _enemyMoney, _counterText, _enemyNameText;
    engine::Ref<engine::SceneObject> _perfectText, _confetti;
    engine::Ref<engine::RectTransform> _resultRoot;
    BOOST_DESCRIBE_CLASS(GatesRobberyGamePanel, (), (ExitButton, Reward), (),
                         (_play, _result, _enemy, _enemyMoney, _counterText, _enemyNameText, _perfectText,
                          _confetti, _resultRoot))
};

using GatesRobberyGamePanelPresenter = Ui::SilentPresenter<GatesRobberyGamePanel>;

}
