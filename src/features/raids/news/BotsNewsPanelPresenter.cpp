/*
 * Builds the rows of the news panel from the stored attacks, then listens for further ones while
 * it is subscribed. Each row comes from the template for its kind of attack. ShowRoots() has to
 * follow the spawning, because it reads the number of rows from the scene.
 */
#include "features/raids/news/BotsNewsPanelPresenter.hpp"

#include "features/raids/news/NewsElementView.hpp"
#include "logging/Log.hpp"
#include "ui/widgets/PopIn.hpp"

#include <algorithm>

namespace Features::Raids {

using namespace engine;

Task<> BotsNewsPanelPresenter::Initialize() {
    std::vector<BotsNewsData> news = _botsNewsService->BotsNewsData();
    // The sort is stable, so attacks of the same moment keep the order in which the service gave
    // them.
    std::ranges::stable_sort(news, std::greater(),
                             [](const BotsNewsData& attack) { return DateTime(attack.DateTime); });
    for (const BotsNewsData& each : news)
        Spawn(each);
    ShowRoots();
    Panel()->RootToSpawnNews->Get<Ui::PopIn>()->Play();
    _subscriptions += _botsNewsService->NewsAdded().Subscribe([this](const BotsNewsData& added) {
        Spawn(added);
        ShowRoots();
    });
    _botsNewsNotifier->SetCountNewNotifies(0);
    return {};
}

void BotsNewsPanelPresenter::Spawn(const BotsNewsData& news) {
    // The map has to be asked first, as a kind without a template gets a log entry and no row.
    const auto element = _config->ElementTemplates.find(news.AttackType);
    if (element == _config->ElementTemplates.end())
        return Log::Bots::Error("News of the kind {} are left out", NameOf(news.AttackType));
    element->second.Instantiate<NewsElementView>(*Panel()->RootToSpawnNews).Initialize(news);
}

void BotsNewsPanelPresenter::ShowRoots() {
    // Counts the spawned children and not the news, so an attack that was left out adds no height.
    const std::size_t count = Panel()->RootToSpawnNews->Children().size();
    const bool hasNews = count > 0;
    Panel()->NewsRoot->SetActive(hasNews);
    Panel()->NoNewsRoot->SetActive(!hasNews);
    for (const auto& part : Panel()->Attack)
        part->SetActive(hasNews);
    constexpr float picture = 540, row = 194, least = 1000, most = 1780;
    RectTransform& window = *Panel()->Window;
    // Three rows give 540 + 3 * 194 = 1122; two would give 928 and are raised to 1000, seven would
    // give 1898 and are cut to 1780.
    window.SetSize({window.Size().x, std::clamp(picture + row * float(count), least, most)});
}

}
